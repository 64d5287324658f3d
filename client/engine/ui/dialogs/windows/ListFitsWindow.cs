namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// Shrinks the window's frame by the height that the list in it would leave empty. For a list that fills its window.
/// </summary>
public sealed class ListFitsWindow : Component
{
    [Wired] private readonly ScrollView list = null!;

    private DialogDefaultStyle? Style => field ??= Node.GetInParents<DialogDefaultStyle>();

    protected override void OnLateUpdate()
    {
        if (list.Content.Size.Y > 0)
            Style?.FitHeight(list.Content.Size.Y - list.Viewport.Size.Y);
    }
}
