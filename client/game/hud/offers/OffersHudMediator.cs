namespace Tessary.Client.Game.Hud.Offers;

/// <summary>The column under the name plate, in which offers line up.</summary>
public sealed class OffersHudMediator : AbstractCityButtonsMediator
{
    public override int ZOrdering => 4100;

    protected override bool ShouldShowHud() => IsCityAtRest;
}
