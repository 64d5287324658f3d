using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Kept on the device, for each player.</summary>
public sealed class BoostedHighlightingModel(IOwnPlayerModelDataProvider ownPlayer)
    : IBoostedHighlightingModelGetter, IBoostedHighlightingDataSetter
{
    private string Key => PlayerPrefsHelper.GetUserSpecificKey("DidPlayerDisableBoostedHighlightPopUp", ownPlayer.Id);

    public bool DidPlayerDisablePopup() => PlayerPrefsHelper.GetBool(Key);

    public void SetDisabledPopupByPlayer(bool isDisabled) => PlayerPrefsHelper.SetBool(Key, isDisabled);
}
