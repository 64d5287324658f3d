using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>Adds no stack trace. The platform itself writes the stack traces of exceptions.</summary>
public sealed class EngineStackTraceRenderer : StackTraceRenderer
{
    protected override void AppendStackTrace(StringBuilder builder)
    {
    }
}
