using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsConfig(NewsVO vo) : INewsConfig
{
    public int Id => vo.id;

    public string Title => vo.title ?? "";

    public string Message => vo.message ?? "";

    public string ButtonText => vo.buttonText ?? "";

    public string ButtonValue => vo.buttonValue ?? "";

    public string Type => vo.type ?? "";

    public string Theme => vo.theme ?? "";

    public bool Urgent => vo.urgent;

    public DateTime StartTime { get; } = vo.startTime.ConvertFromServerTimeStamp();

    public DateTime EndTime { get; } = vo.endTime.ConvertFromServerTimeStamp();
}
