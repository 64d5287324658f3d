using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.BuildMenu;

/// <param name="ResourceType">The good that the popup recommends, because the player's relics boost its production.</param>
public sealed record BoostedGoodInfoPopupParameter(ResourceType ResourceType, Action? OnConfirm = null, Action? OnCancel = null);

/// <summary>Warns the player before they place a manufactory for a good that their relics do not boost.</summary>
public sealed class BoostedGoodInfoPopupContent : AbstractContent<BoostedGoodInfoPopupParameter>
{
    [Wired] private readonly Image goodImage = null!;
    [Wired] private readonly Toggle dontShowAgainToggle = null!;
    [Wired] private readonly ButtonComponent cancelButton = null!, acceptButton = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IBoostedHighlightingDataProvider highlighting = null!;
    [Inject] private readonly IBoostedHighlightingDataSetter choice = null!;

    private Action? onCancel;

    public override void Leave() => CloseAfter(onCancel);

    protected override void UpdateUIWithData(BoostedGoodInfoPopupParameter data)
    {
        goodImage.Sprite = sprites.GetSpriteForResource(data.ResourceType);
        dontShowAgainToggle.IsOn = highlighting.DidPlayerDisablePopup();
        onCancel = data.OnCancel;
        cancelButton.OverwriteOnClickListener(Leave);
        acceptButton.OverwriteOnClickListener(() =>
        {
            choice.SetDisabledPopupByPlayer(dontShowAgainToggle.IsOn);
            CloseAfter(data.OnConfirm);
        });
    }

    private void CloseAfter(Action? action)
    {
        action?.Invoke();
        Close();
    }
}
