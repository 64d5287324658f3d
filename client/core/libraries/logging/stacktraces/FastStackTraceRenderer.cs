using System.Diagnostics;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>
/// The runtime's own stack text without source lines. It begins at the caller, as the logger's frames are hidden.
/// </summary>
[StackTraceHidden]
public sealed class FastStackTraceRenderer : StackTraceRenderer
{
    protected override void AppendStackTrace(StringBuilder builder) => builder.AppendLine().Append(new StackTrace());
}
