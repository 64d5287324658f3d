using System.Diagnostics;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>Writes a stack trace without line numbers. It begins at the code that called <see cref="CoreLogger"/>.</summary>
[StackTraceHidden]
public sealed class FastStackTraceRenderer : StackTraceRenderer
{
    protected override void AppendStackTrace(StringBuilder builder) => builder.AppendLine().Append(new StackTrace());
}
