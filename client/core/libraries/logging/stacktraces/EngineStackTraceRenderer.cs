using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>Adds nothing: stack traces are left to the platform, which writes those of exceptions.</summary>
public sealed class EngineStackTraceRenderer : StackTraceRenderer
{
    protected override void AppendStackTrace(StringBuilder builder)
    {
    }
}
