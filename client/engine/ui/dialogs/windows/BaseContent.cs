namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>A content that needs no code.</summary>
public class BaseContent : AbstractContent
{
    protected override void SetupUI()
    {
    }
}
