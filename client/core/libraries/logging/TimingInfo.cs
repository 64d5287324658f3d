using System.Globalization;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>Time stamps for log lines, such as "[09:05:09.042:f1234]": the local time of day and the frame.</summary>
public static class TimingInfo
{
    public static StringBuilder AppendTimestamp(StringBuilder builder) => builder.Append(GetTimeStamp());

    public static string GetTimeStamp()
    {
        var time = Stage.Current.Time;
        return string.Create(CultureInfo.InvariantCulture, $"[{time.Clock.GetLocalNow():HH:mm:ss.fff}:f{time.Frame}]");
    }
}
