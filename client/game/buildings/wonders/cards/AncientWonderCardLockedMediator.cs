namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>Shows on a wonder's card that the wonder is being upgraded, or that its technology is still locked.</summary>
public sealed class AncientWonderCardLockedMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly Text lockedText = null!;
    [Wired] private readonly Node lockedTextContainer = null!, blockedView = null!, particleEffect = null!;

    protected override void SetupView()
    {
        lockedText.Text = IsInConstruction ? this._("Upgrade in progress") : this._("Unlock technology");
        lockedTextContainer.SetActive(IsInConstruction || Phase is null);
        blockedView.SetActive(Phase is null);
        particleEffect.SetActive(Phase is not null);
    }
}
