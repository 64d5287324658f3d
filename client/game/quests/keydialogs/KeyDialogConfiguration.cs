/*
 * Stores event stories and binds the services around them. KeyDialogModelManipulator writes
 * through the setter interface and QuestMilestoneKeyDialogDataProvider reads through the getter,
 * and KeyDialogModel stands behind both.
 */
namespace Tessary.Client.Game.Quests.KeyDialogs;

public interface IKeyDialogModelGetter
{
    KeyDialog? GetKeyDialog(string? type, string? subType);
}

public interface IKeyDialogModelSetter
{
    /// <summary>Adds the dialog of an event. Does nothing if the event already has a dialog.</summary>
    void SetKeyDialog(KeyDialog keyDialog);
}

public sealed class KeyDialogModel : InvalidatableModel, IKeyDialogModelGetter, IKeyDialogModelSetter
{
    /// <summary>
    /// A tuple key accepts null parts, whereas a plain null string as key would throw.
    /// </summary>
    private readonly Dictionary<(string?, string?), KeyDialog> keyDialogs = [];

    public KeyDialog? GetKeyDialog(string? type, string? subType) => keyDialogs.GetValueOrDefault((type, subType));

    /// <summary>
    /// The first story for a type and sub type wins; TryAdd ignores later ones until Invalidate
    /// clears the dictionary.
    /// </summary>
    public void SetKeyDialog(KeyDialog keyDialog) => keyDialogs.TryAdd((keyDialog.Type, keyDialog.SubType), keyDialog);

    public override void Invalidate() => keyDialogs.Clear();
}

public sealed class KeyDialogConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<KeyDialogModel>().As<IKeyDialogModelGetter>().As<IKeyDialogModelSetter>();
        Model<KeyDialogModelManipulator>().As<IKeyDialogModelManipulator>();
        Model<QuestMilestoneKeyDialogDataProvider>().As<IQuestMilestoneKeyDialogDataProvider>();
    }
}
