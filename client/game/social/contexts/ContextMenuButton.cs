using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Contexts;

public static class ContextMenuButton
{
    /// <summary>Sets up a button of a menu. A click runs the action and closes the menu.</summary>
    public static void Offer(this ButtonComponent button, bool applies, Action action, BaseTooltip menu)
    {
        button.Node.SetActive(applies);
        button.OverwriteOnClickListener(() =>
        {
            action();
            menu.HideTooltip();
        });
    }
}
