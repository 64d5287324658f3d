/*
 * Gives read access to the start-up progress that StartupModel keeps.
 */
namespace Tessary.Client.Core.Content;

public interface IStartupModelDataProvider
{
    bool IsStartupProcessed { get; }

    bool IsStartupReceived();
}
