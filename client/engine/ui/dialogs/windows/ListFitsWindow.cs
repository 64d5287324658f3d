namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>On a list that fills the height of its window: the frame gives up what the list would leave empty.</summary>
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
