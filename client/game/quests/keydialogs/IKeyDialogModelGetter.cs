/*
 * Finds a story by type and sub type; the result may be null.
 */
namespace Tessary.Client.Game.Quests.KeyDialogs;

public interface IKeyDialogModelGetter
{
    KeyDialog? GetKeyDialog(string? type, string? subType);
}
