/*
 * Pages through a list of troop buildings and reports the selected one to a callback. The arrows
 * and SetUnitOrigins both go through SetActivePage, which updates name, icon and page marker
 * before it calls back. SetCallback should run before SetUnitOrigins, because the latter already
 * selects and reports the first building.
 */
using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Lets the player switch between the buildings that train troops.</summary>
public sealed class BuildingSwitchView : Component
{
    [Wired] private readonly Button leftArrow = null!, rightArrow = null!;
    [Wired] private readonly Image buildingIcon = null!;
    [Wired] private readonly Text buildingName = null!;
    [Wired] private readonly PaginationView pagination = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    private List<IUnitOrigin> origins = [];
    private int activePage;
    private Action<IUnitOrigin>? callback;

    public void SetCallback(Action<IUnitOrigin> onOriginChanged) => callback = onOriginChanged;

    public void SetUnitOrigins(List<IUnitOrigin> unitOrigins)
    {
        // The list is kept and not copied, so later changes by the caller show up here.
        origins = unitOrigins;
        leftArrow.Node.SetActive(origins.Count > 1);
        rightArrow.Node.SetActive(origins.Count > 1);
        pagination.Node.SetActive(origins.Count > 1);
        buildingIcon.Node.SetActive(origins.Count > 0);
        pagination.SetPageCount(origins.Count);
        SetActivePage(0);
    }

    /// <summary>Pages wrap around: the first page comes after the last.</summary>
    public void SetActivePage(int page)
    {
        // An empty list has no page to show, and the callback is not called.
        if (origins.Count == 0)
            return;
        // The arrows pass numbers outside the range: with 3 buildings, -1 becomes 2 and 3 becomes
        // 0.
        activePage = MathUtils.Mod(page, origins.Count);
        var origin = origins[activePage];
        buildingName.Text = origin.Name;
        buildingIcon.Sprite = unitSprites.GetSmallSpriteForMilitaryEntity(origin.Id);
        pagination.SetActivePage(activePage);
        callback?.Invoke(origin);
    }

    protected override void OnStart()
    {
        leftArrow.Clicked += () => SetActivePage(activePage - 1);
        rightArrow.Clicked += () => SetActivePage(activePage + 1);
    }
}
