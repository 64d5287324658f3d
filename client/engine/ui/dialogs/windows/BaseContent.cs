namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>Window content that needs no setup.</summary>
public class BaseContent : AbstractContent
{
    protected override void SetupUI()
    {
    }
}
