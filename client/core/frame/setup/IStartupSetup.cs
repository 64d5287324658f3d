namespace Tessary.Client.Core.Frame.Setup;

/// <summary>A step that runs once, after all mappings are installed and before the first game state is asked for.</summary>
public interface IStartupSetup
{
    void Setup();
}
