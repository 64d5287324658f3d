/*
 * Passes an item index and an anchor of 0, 0.5 or 1 through Execute to the lists found in the
 * current stage's scenes. The SetPosition commands jump there at once, while the Scroll commands
 * glide.
 */
using Tessary.Client.Core.Libraries.Toolbox;

namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>Commands in the developers' toolbox that scroll all active lists.</summary>
public static class ToolBoxUtility
{
    public static void Execute(Action<RecyclerScrollview> action) =>
        Stage.Current.Scenes.FindAll<RecyclerScrollview>().ForEach(action);

    /// <summary>
    /// Anchor 0 puts the item at the viewport's start, which is the top in a vertical list.
    /// </summary>
    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_SetPosition_Left(int index) => JumpTo(index, 0);

    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_SetPosition_Center(int index) => JumpTo(index, 0.5f);

    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_SetPosition_Right(int index) => JumpTo(index, 1);

    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_Scroll_LeftAnchor(int index) => DebugRecyclerScrollView_ScrollTo(index, 0);

    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_Scroll_CenterAnchor(int index) => DebugRecyclerScrollView_ScrollTo(index, 0.5f);

    [AddToToolbox(ToolTag.Debugging)]
    public static void DebugRecyclerScrollView_Scroll_RightAnchor(int index) => DebugRecyclerScrollView_ScrollTo(index, 1);

    /// <summary>
    /// Each list clamps the index to its own items, so 50 becomes 9 in a list of ten. An empty list
    /// ignores the call.
    /// </summary>
    private static void JumpTo(int index, float anchor) => Execute(list => list.SetPositionAnchoredLayout(index, anchor));

    private static void DebugRecyclerScrollView_ScrollTo(int index, float anchor) =>
        Execute(list => list.ScrollToPositionAnchoredLayout(index, 1, anchor));
}
