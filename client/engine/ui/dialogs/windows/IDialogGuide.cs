namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>Connects windows to the rest of the game: to the features, the help screens and the tutorial.</summary>
public interface IDialogGuide
{
    bool IsFeatureEnabled(string featureFlag);

    bool HasHelp(string helpScreenKey);

    /// <summary>Gives the node a key by which the tutorial can find it.</summary>
    void Name(Node node, string key);
}
