namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// Fits the height of the window's frame to the list in the window, so that a short list leaves no empty space. The list's
/// viewport must grow and shrink with the frame.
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
