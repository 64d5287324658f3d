namespace Tessary.Client.Game.City.BuildMenu;

public interface IBoostedHighlightingDataSetter
{
    void SetDisabledPopupByPlayer(bool isDisabled);
}
