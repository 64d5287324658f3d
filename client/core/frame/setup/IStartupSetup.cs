namespace Tessary.Client.Core.Frame.Setup;

/// <summary>A step that runs once at the start of the program, before the first game state opens.</summary>
public interface IStartupSetup
{
    void Setup();
}
