namespace Tessary.Client.Game.Hud.Offers;

/// <summary>The column of offers below the player's name.</summary>
public sealed class OffersHudMediator : AbstractCityButtonsMediator
{
    public override int ZOrdering => 4100;

    protected override bool ShouldShowHud() => IsCityAtRest;
}
