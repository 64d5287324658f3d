namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>What the game knows of the parts that a window's template names.</summary>
public interface IDialogGuide
{
    bool IsFeatureEnabled(string featureFlag);

    bool HasHelp(string helpScreenKey);

    /// <summary>Lets a script find the node by that key.</summary>
    void Name(Node node, string key);
}
