/*
 * Loads one list content when the window is configured and keeps it for all tabs. Switching a tab
 * therefore creates no new content; it only updates the style and lets UpdateTabContent refill the
 * list.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>A window whose tabs all show the same list, each with other data.</summary>
public abstract class AbstractSingleScrollViewWindowMediator<TScrollViewMediator> : AbstractWindowMediator
    where TScrollViewMediator : AbstractContent
{
    protected TScrollViewMediator? ScrollView { get; private set; }

    protected abstract void UpdateTabContent(int index);

    protected abstract DialogBase GetScrollViewDialog();

    protected override void ConfigureWindow()
    {
        if (IsTabbedWindow())
            InitTabButtons();
        ScrollView = DialogHelper.LoadContent(
            GetScrollViewDialog().Name, DialogStyle.ContentContainer)?.GetInChildren<TScrollViewMediator>();
        // The list is set up with index 0, and switching does not change its TabIndex.
        if (ScrollView is not null)
            SetupContent(0, ScrollView);
    }

    protected override void SwitchToTab(int index, bool shouldAnimate)
    {
        // CurrentTabIndex is null before the first switch, so opening tab 0 still gets through.
        if (CurrentTabIndex == index)
            return;
        CurrentTabIndex = index;
        if (GetTabAtIndex(index) is null)
            return;
        DialogStyle.OnTabChanged(index);
        UpdateTabContent(index);
    }
}
