using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>Somebody's picture and name; a template may leave out either.</summary>
public abstract class BasePlayerPortraitMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image? portraitImage;
    [Wired] private readonly Text? playerNameText;

    [Inject] private readonly IPortraitAssetProvider portraits = null!;

    public void SetPlayerNameText(string? name) => playerNameText?.Text = name;

    public void SetPortraitSprite(string? portraitId) => portraitImage?.Sprite = portraits.GetPlayerPortrait(portraitId);

    public void SetUnknownPortrait() => portraitImage?.Sprite = portraits.GetUnknownPlayerPortrait();
}
