namespace Tessary.Client.Game.Social.Profile;

[Place(96)]
public sealed class CityNameConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<SetOwnCityNameCommand>().To((OwnCityNameController c) => c.SetCityName);

    protected override void BindControllers() => Controller<OwnCityNameController>();
}
