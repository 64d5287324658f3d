using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The generic error popup, with any title and text.</summary>
public sealed class SoftExceptionErrorPopupConfiguration(string? title, string? content) : ErrorPopupConfiguration
{
    public override string Title => title ?? "";

    public override string Content => content ?? "";
}
