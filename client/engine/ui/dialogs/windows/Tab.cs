using Tessary.Client.Engine.Ui.Dialogs.Conditions;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>One tab of a window.</summary>
public record Tab
{
    public string NameKey { get; set; } = DialogHelper.EDITOR_DEFAULT_TEXT_VALUE;

    /// <summary>The name of the template for the tab's content.</summary>
    public string Content { get; set; } = "";

    /// <summary>
    /// The name of the condition under which the tab is shown, from <see cref="CommonTabDataProvider"/>. If the name is unknown,
    /// the tab is always shown.
    /// </summary>
    public string Condition { get; set; } = CommonTabDataProvider.NO_CONDITION;

    /// <summary>The feature flag that must be on for the tab to be shown, or an empty string.</summary>
    public string FeatureFlag { get; set; } = "";

    /// <summary>Whether the background of the content is paper instead of dark wood.</summary>
    public bool ShowPaperBackground { get; set; } = true;

    public bool IsActive { get; set; } = true;

    public string OverrideHelpScreen { get; set; } = "";

    /// <summary>The key by which the tutorial finds the tab's button. Can be empty.</summary>
    public string TutorialKey { get; set; } = "";

    public bool OverrideBanner { get; set; }

    public DialogBannerStyle OverrideBannerStyle { get; set; }

    /// <summary>The content that was last loaded for this tab.</summary>
    public AbstractContent? Mediator { get => field.OrNull(); internal set; }
}
