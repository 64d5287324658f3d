namespace Tessary.Client.Game.Hud.Offers;

/// <summary>The gifts, offers and events at the top of the screen.</summary>
public sealed class OffersHudMediator : AbstractCityButtonsMediator
{
    public override int ZOrdering => 4100;

    protected override bool ShouldShowHud() => IsCityAtRest;
}
