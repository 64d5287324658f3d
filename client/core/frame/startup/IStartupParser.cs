using Tessary.Api.Records;

namespace Tessary.Client.Core.Frame.Startup;

/// <summary>Fills the models of one feature from the start-up data.</summary>
public interface IStartupParser
{
    void Parse(StartupVO startup);
}
