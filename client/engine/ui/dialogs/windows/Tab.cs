using Tessary.Client.Engine.Ui.Dialogs.Conditions;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>One tab of a window, as its template describes it.</summary>
public record Tab
{
    public string NameKey { get; set; } = DialogHelper.EDITOR_DEFAULT_TEXT_VALUE;

    /// <summary>The dialog name of its content.</summary>
    public string Content { get; set; } = "";

    /// <summary>A name known to <see cref="CommonTabDataProvider"/>; any other counts as met.</summary>
    public string Condition { get; set; } = CommonTabDataProvider.NO_CONDITION;

    /// <summary>A feature flag that must be on, if not empty.</summary>
    public string FeatureFlag { get; set; } = "";

    /// <summary>Paper or dark wood behind the content.</summary>
    public bool ShowPaperBackground { get; set; } = true;

    public bool IsActive { get; set; } = true;

    public string OverrideHelpScreen { get; set; } = "";

    /// <summary>The key by which the tutorial finds the tab's button, if not empty.</summary>
    public string TutorialKey { get; set; } = "";

    public bool OverrideBanner { get; set; }

    public DialogBannerStyle OverrideBannerStyle { get; set; }

    /// <summary>The content that was loaded for it last.</summary>
    public AbstractContent? Mediator { get => field.OrNull(); internal set; }
}
