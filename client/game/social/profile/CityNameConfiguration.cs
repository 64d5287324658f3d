/*
 * Routes SetOwnCityNameCommand to OwnCityNameController.SetCityName, so that a view can rename the
 * city without knowing the controller.
 */
namespace Tessary.Client.Game.Social.Profile;

public sealed class CityNameConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<SetOwnCityNameCommand>().To((OwnCityNameController c) => c.SetCityName);

    protected override void BindControllers() => Controller<OwnCityNameController>();
}
