/*
 * Lets callers record the start-up progress that StartupModel keeps.
 */
namespace Tessary.Client.Core.Content;

public interface IStartupModelSetters
{
    void SetStartupReceived();

    void SetStartupProcessed();
}
