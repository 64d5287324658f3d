namespace Tessary.Client.Game.City.BuildMenu;

public interface IBoostedHighlightingModelGetter
{
    bool DidPlayerDisablePopup();
}
