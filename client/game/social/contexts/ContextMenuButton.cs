using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Contexts;

public static class ContextMenuButton
{
    /// <summary>Makes the button one of a menu, which closes when the player has chosen.</summary>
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
