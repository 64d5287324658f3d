using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>Shows the picture and name of a player. Both are optional in the template.</summary>
public abstract class BasePlayerPortraitMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image? portraitImage;
    [Wired] private readonly Text? playerNameText;

    [Inject] private readonly IPortraitAssetProvider portraits = null!;

    public void SetPlayerNameText(string? name) => playerNameText?.Text = name;

    public void SetPortraitSprite(string? portraitId) => portraitImage?.Sprite = portraits.GetPlayerPortrait(portraitId);

    public void SetUnknownPortrait() => portraitImage?.Sprite = portraits.GetUnknownPlayerPortrait();
}
