namespace Tessary.Client.Game.Quests.KeyDialogs;

public interface IKeyDialogModelSetter
{
    /// <summary>One that is there already stays.</summary>
    void SetKeyDialog(KeyDialog keyDialog);
}
