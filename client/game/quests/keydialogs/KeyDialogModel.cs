/*
 * Keeps one story for each pair of type and sub type until Invalidate clears them.
 */
namespace Tessary.Client.Game.Quests.KeyDialogs;

public sealed class KeyDialogModel : InvalidatableModel, IKeyDialogModelGetter, IKeyDialogModelSetter
{
    private readonly Dictionary<(string?, string?), KeyDialog> keyDialogs = [];

    public KeyDialog? GetKeyDialog(string? type, string? subType) => keyDialogs.GetValueOrDefault((type, subType));

    /// <summary>
    /// TryAdd leaves an existing story in place and does not throw on a duplicate.
    /// </summary>
    public void SetKeyDialog(KeyDialog keyDialog) => keyDialogs.TryAdd((keyDialog.Type, keyDialog.SubType), keyDialog);

    public override void Invalidate() => keyDialogs.Clear();
}
