namespace Tessary.Client.Game.Quests.KeyDialogs;

public interface IKeyDialogModelGetter
{
    KeyDialog? GetKeyDialog(string? type, string? subType);
}

public interface IKeyDialogModelSetter
{
    /// <summary>
    /// Adds a key dialog, which is the story of an event. Does nothing if the model already has a story for that event.
    /// </summary>
    void SetKeyDialog(KeyDialog keyDialog);
}

public sealed class KeyDialogModel : InvalidatableModel, IKeyDialogModelGetter, IKeyDialogModelSetter
{
    private readonly Dictionary<(string?, string?), KeyDialog> keyDialogs = [];

    public KeyDialog? GetKeyDialog(string? type, string? subType) => keyDialogs.GetValueOrDefault((type, subType));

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
