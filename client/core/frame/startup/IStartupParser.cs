using Tessary.Api.Records;

namespace Tessary.Client.Core.Frame.Startup;

/// <summary>Reads one feature's share of the start-up data, after the core models are filled.</summary>
public interface IStartupParser
{
    void Parse(StartupVO startup);
}
