/*
 * Chooses, labels and loads the tabs of a window. InitTabButtons shows the buttons of usable tabs
 * and ties their clicks to SwitchToTab, which OpenTab and SwitchToFirstAvailableTab also use.
 * SwitchToTab ignores a tab that is already open or on its way, and otherwise runs LoadTab at once
 * or through a fade. LoadTab empties the tab's slot, LoadTabContent fills it, and SetupContent
 * hands the content its parent and data. Buttons, content slots and Tabs are matched by index, so
 * their order must agree.
 */
using Tessary.Client.Engine.Ui.Dialogs.Conditions;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public abstract partial class AbstractWindowMediator
{
    /// <summary>
    /// Remembers the handler of each button, so that ActivateTab can remove the old one before
    /// adding a new one. Otherwise handlers would pile up with each activation.
    /// </summary>
    private readonly Dictionary<Button, Action> tabHandlers = [];

    /// <summary>
    /// The tab asked for last. During a fade it can be ahead of CurrentTabIndex, which LoadTab
    /// updates.
    /// </summary>
    private int targetTabIndex;
    /// <summary>
    /// While this is false, LoadTab records the index but loads nothing, and SwitchToTab starts no
    /// fade.
    /// </summary>
    private bool areAllTabButtonsInit;

    /// <summary>The content that was set up last.</summary>
    protected AbstractContent? CurrentContent { get; private set; }

    /// <summary>Null until the first tab is loaded.</summary>
    protected int? CurrentTabIndex { get; set; }

    private Tab[] Tabs => DialogComponent.Tabs;

    private Tab? CurrentTab => CurrentTabIndex is { } index ? Tabs.ElementAtOrDefault(index) : null;

    /// <summary>
    /// Switches to a tab. If the tab is not available and no other tab is open yet, opens the first available tab.
    /// </summary>
    /// <param name="tabToOpen">The tab's content. Null means the first available tab.</param>
    public void OpenTab(DialogBase? tabToOpen)
    {
        var index = tabToOpen is null
            ? -1
            : Array.FindIndex(Tabs, tab => tab.Content == tabToOpen.Name && IsTabConditionMet(tab));
        if (index >= 0)
            SwitchToTab(index, shouldAnimate: true);
        else if (tabToOpen is null || CurrentTabIndex is null)
            SwitchToFirstAvailableTab();
    }

    protected bool IsTabbedWindow() => DialogStyle.UsesTabs;

    protected Node? GetTabObject(int index) => DialogStyle.TabContainer?.Children.ElementAtOrDefault(index);

    protected Tab? GetTabAtIndex(int index)
    {
        var tab = Tabs.ElementAtOrDefault(index);
        if (tab is null)
            ErrorTracking.RecordException(
                "TabIndexNotFound", $"Could not get tab index ({index}) from Dialog: {DialogComponent}");
        return tab;
    }

    protected void SetTabTitles(params string[] tabNames)
    {
        // Zip stops at the shorter list: with three tabs and two names, the third tab keeps its
        // key.
        foreach (var (tab, name) in Tabs.Zip(tabNames))
            tab.NameKey = name;
        UpdateTabTexts();
    }

    /// <summary>
    /// Opens the first active tab whose condition holds, or else any active tab. Closes the window if no tab is active.
    /// </summary>
    protected void SwitchToFirstAvailableTab(bool shouldAnimate = false)
    {
        var index = Array.FindIndex(Tabs, tab => tab.IsActive && IsTabConditionMet(tab));
        if (index < 0)
            index = Array.FindIndex(Tabs, tab => tab.IsActive);
        if (index >= 0)
        {
            SwitchToTab(index, shouldAnimate);
            return;
        }

        ErrorTracking.RecordException(
            "NoTabAvailable", $"Cannot open first available tab, since no tab is active in {Node.Name}");
        Close();
    }

    /// <summary>Sets the label and the click action of a tab's button, and shows the button.</summary>
    protected void ActivateTab(Tab tab, Node buttonNode, int index)
    {
        Label(buttonNode, tab);
        var button = buttonNode.Require<Button>();
        button.Clicked -= tabHandlers.GetValueOrDefault(button);
        button.Clicked += tabHandlers[button] = () => SwitchToTab(index, shouldAnimate: false);
        if (tab.TutorialKey != "")
            guide.Name(buttonNode, tab.TutorialKey);
        buttonNode.SetActive(true);
    }

    protected virtual void ConfigureWindow()
    {
        if (IsTabbedWindow())
        {
            InitTabButtons();
            return;
        }

        // Without tabs, the content goes straight into the container, not into a slot. Tabs still
        // needs an entry 0, because LoadTabContent stores the content there.
        LoadTabContent(0, DialogStyle.ContentContainer);
        DialogStyle.OnTabChanged(0);
    }

    protected virtual void InitTabButtons()
    {
        foreach (var (index, button) in (DialogStyle.TabContainer?.Children ?? []).Index())
        {
            if (Tabs.ElementAtOrDefault(index) is { } tab && HasContent(tab) && tab.IsActive && IsTabConditionMet(tab))
                ActivateTab(tab, button, index);
            else
                button.SetActive(false);
        }

        areAllTabButtonsInit = true;
    }

    protected virtual void SwitchToTab(int index, bool shouldAnimate)
    {
        var isFading = DialogStyle.IsTabFadeActive;
        // Suppose tab 0 is open and a fade to tab 2 has not loaded it yet. A request for 2 is
        // ignored, a request for 0 cancels the fade and keeps the loaded content, and a request
        // for 1 cancels it and loads at once, without a new fade.
        if (index == (isFading ? targetTabIndex : CurrentTabIndex))
            return;
        targetTabIndex = index;
        DialogStyle.CancelTabFade();
        if (index == CurrentTabIndex)
            DialogStyle.OnTabChanged(index);
        else if (shouldAnimate && !isFading && areAllTabButtonsInit && CurrentTabIndex is { } from)
            DialogStyle.FadeTabContentFromTo(from, index, LoadTab);
        else
            LoadTab();
    }

    protected bool IsTabFeatureEnabled(Tab tab) =>
        tab.FeatureFlag == "" || guide.IsFeatureEnabled(tab.FeatureFlag);

    /// <summary>
    /// A condition for which no data is found counts as met: IsValid is then skipped, the result is
    /// null, and null != false is true. The feature flag must be enabled in any case.
    /// </summary>
    protected virtual bool IsTabConditionMet(Tab tab) =>
        IsTabFeatureEnabled(tab)
        && (tab.Condition == CommonTabDataProvider.NO_CONDITION
            || CommonTabDataProvider.GetTabData<AbstractCondition>(tab.Condition)?.IsValid() != false);

    /// <summary>
    /// Returns the content for a tab. A window without tabs shows the content that was asked for when it was opened, if any.
    /// </summary>
    protected virtual DialogBase? GetDialogToLoad(int tabIndex)
    {
        if (!IsTabbedWindow() && InitialTab is not null)
            return InitialTab;
        var name = Tabs[tabIndex].Content;
        var dialog = DialogHelper.FindContent(name);
        if (dialog is null && name != "")
            Log.Warning($"Could not find content dialog for name: '{name}'. Is there a template of that name?");
        return dialog;
    }

    /// <summary>
    /// The order matters: SetupWithParent builds the UI that SetData then fills. With null content,
    /// CurrentContent keeps its previous value and only the fitting is done.
    /// </summary>
    protected virtual void SetupContent(int index, AbstractContent? content)
    {
        if (content is not null)
        {
            CurrentContent = content;
            content.SetupWithParent(index, this);
            SetupContentData(index, content);
        }

        FitToContent();
    }

    /// <summary>
    /// The parameter is passed on unchecked. An AbstractContent&lt;T&gt; casts it to T, so a value
    /// of another type fails there.
    /// </summary>
    protected virtual void SetupContentData(int index, AbstractContent content) => content.SetData(DialogData.DialogParams);

    private static bool HasContent(Tab tab)
    {
        if (DialogHelper.FindContent(tab.Content) is not null)
            return true;
        ErrorTracking.RecordException(
            "DialogBaseNullReferenceException",
            $"Could not find content for contentName: {tab.Content}. There is no template of that name. Not showing tab");
        return false;
    }

    private void Label(Node? button, Tab tab)
    {
        // The label must be the button's first child. If the text for the key is empty, the label
        // keeps what it shows.
        if (button?.Children is [var label, ..] && this._(tab.NameKey) is not "" and var name)
            label.Get<Text>()?.Text = name;
    }

    private void UpdateTabTexts()
    {
        foreach (var (index, tab) in Tabs.Index())
            Label(GetTabObject(index), tab);
    }

    private void LoadTab()
    {
        // The index comes from the field because this method is also the parameterless callback of
        // the fade.
        var index = targetTabIndex;
        CurrentTabIndex = index;
        if (!areAllTabButtonsInit)
            return;
        var slots = DialogStyle.ContentContainer.Children;
        DialogStyle.OnTabChanged(index);
        for (var i = 0; i < slots.Count; i++)
            slots[i].SetActive(i == index);
        UpdateHelpButton();
        UpdateBanner();
        if (index >= Tabs.Length)
            return;
        // Iterates over a copy, since destroying a node changes the list of children.
        foreach (var old in slots[index].Children.ToArray())
            old.DestroyNow();
        LoadTabContent(index, slots[index]);
    }

    private void LoadTabContent(int tabIndex, Node parent)
    {
        if (GetDialogToLoad(tabIndex) is not { } dialog)
            return;
        var content = DialogHelper.LoadContent(dialog.Name, parent)?.GetInChildren<AbstractContent>(includeInactive: true);
        if (content is null)
            ErrorTracking.RecordException("MissingChildContent", $"{dialog.Name} has no AbstractContent on child {tabIndex}.");
        // Stored before the setup, also when null. AbstractWindowLoadingMediator later uses it to
        // find the contents that are waiting for data.
        Tabs[tabIndex].Mediator = content;
        SetupContent(tabIndex, content);
    }
}
