/*
 * Answers questions about feature flags and help screens from the game's data providers, and tags
 * nodes with keys for the tutorial.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Tutorial.Registry;

namespace Tessary.Client.Game.Hud.Help;

public sealed class DialogGuide(IFeatureModelDataProvider features, IHelpScreenStaticDataProvider helpScreens) : IDialogGuide
{
    public bool IsFeatureEnabled(string featureFlag) =>
        features.IsFeatureFlagEnabled(FeatureFlag.GetFeatureFlagForString(featureFlag));

    public bool HasHelp(string helpScreenKey) => helpScreens.GetHelpScreenData(helpScreenKey) is not null;

    public void Name(Node node, string key)
    {
        // A node that already has a TutorialObject keeps its key, so the first name wins.
        if (node.Get<TutorialObject>() is null)
            node.Add(new TutorialObject { Key = key });
    }
}
