/*
 * Stores what the bar and the costs panel should show, and copies it to the views that exist. The
 * show methods store their values and start loading a missing scene, and `UpdateViews` runs again
 * once it has loaded. Callers can therefore show, change or hide something while its scene is
 * still loading, and the latest values apply.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>Shows the confirmation bar at the bottom of the screen, and a panel with the costs above the bar.</summary>
public sealed class CityBottomViewController : QuorController
{
    private const string BarScene = "Bottom_center_HUD", CostsScene = "City_map_cost_panel";

    /// <summary>
    /// Names of the scenes that are being loaded, so that a second call does not load the same
    /// scene again.
    /// </summary>
    private readonly HashSet<string> loading = [];
    private BottomCenterHUDMediator? bar;
    private ResourceContainerView? costsPanel;
    private Action? onApprove, onCancel;
    private bool isApproveEnabled;
    private List<IResourceInfo>? infos;

    /// <summary>Shows the bar with its accept button enabled.</summary>
    public void ShowConfirmationBottomMenu(Action approve, Action cancel)
    {
        onApprove = approve;
        onCancel = cancel;
        isApproveEnabled = true;
        if (!bar.IsAlive())
            Load<BottomCenterHUDMediator>(BarScene, OnConfirmationSceneLoaded);
        UpdateViews();
    }

    public void EnableApproveConfirmationBottomMenu(bool enable)
    {
        isApproveEnabled = enable;
        UpdateViews();
    }

    public void HideConfirmationBottomMenu()
    {
        // `UpdateViews` hides the bar when `onApprove` is null. The scene stays loaded for the
        // next use.
        onApprove = onCancel = null;
        UpdateViews();
    }

    /// <summary>Shows the costs, one row for each. If the list is empty, the panel is hidden.</summary>
    public void ShowCostsPanel(List<IResourceInfo> rows)
    {
        infos = rows;
        if (!costsPanel.IsAlive())
            Load<ResourceContainerView>(CostsScene, panel => costsPanel = panel);
        UpdateViews();
    }

    public void HideCostsPanel()
    {
        infos = null;
        UpdateViews();
    }

    protected override void Invalidate()
    {
        onApprove = null;
        onCancel = null;
        infos = null;
        // Must run before the references are cleared, because it hides the bar and empties the
        // panel through them.
        UpdateViews();
        bar = null;
        costsPanel = null;
        loading.Clear();
    }

    private void OnConfirmationSceneLoaded(BottomCenterHUDMediator mediator)
    {
        bar = mediator;
        // Reads the field at the time of the click, so a later call can replace the actions
        // without a new subscription.
        bar.AcceptEvent += () => onApprove?.Invoke();
        bar.CancelEvent += () => onCancel?.Invoke();
    }

    private void UpdateViews()
    {
        bar.OrNull()?.Node.SetActive(onApprove is not null);
        bar.OrNull()?.EnableConfirmButton(isApproveEnabled);
        costsPanel.OrNull()?.SetResourceInfos(infos);
    }

    private void Load<TView>(string name, Action<TView> onLoaded) where TView : Component
    {
        if (loading.Add(name))
            CoroutineService.StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync(name, OnLoaded));

        void OnLoaded(Scene scene)
        {
            // Allows the scene to be loaded again if its view is destroyed later.
            loading.Remove(name);
            // Finds the view even if its node is inactive. `onLoaded` has to store it before
            // `UpdateViews` can fill it.
            onLoaded(scene.Roots[0].GetInChildren<TView>(includeInactive: true)!);
            UpdateViews();
        }
    }
}
