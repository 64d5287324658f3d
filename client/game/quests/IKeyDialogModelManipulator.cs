/*
 * Takes key dialog records one at a time into a model.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Quests;

public interface IKeyDialogModelManipulator
{
    void AddKeyDialog(KeyDialogComponentVO vo);
}
