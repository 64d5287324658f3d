/*
 * Converts a story from its KeyDialogComponentVO into a KeyDialog and stores it through the
 * setter, reading missing lists as empty.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Quests.KeyDialogs;

public sealed class KeyDialogModelManipulator(IKeyDialogModelSetter setter) : IKeyDialogModelManipulator
{
    /// <summary>
    /// Parses to a Progress of 0, so a page without a key needs no finished quests.
    /// </summary>
    private const string FALLBACK_KEY = "0";

    public void AddKeyDialog(KeyDialogComponentVO vo) =>
        setter.SetKeyDialog(new KeyDialog(vo.type, vo.subtype, (vo.data ?? []).ConvertAll(Convert)));

    private static KeyDialogData Convert(KeyDialogDataVO vo) => new(
        vo.key ?? FALLBACK_KEY,
        (vo.entries ?? []).ConvertAll(entry => new KeyDialogEntry(entry.questGiverId, entry.headline, entry.description)));
}
