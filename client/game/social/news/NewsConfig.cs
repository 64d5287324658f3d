using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.News;

public interface INewsConfig
{
    int Id { get; }

    string Title { get; }

    string Message { get; }

    string ButtonText { get; }

    /// <summary>The address that the button opens.</summary>
    string ButtonValue { get; }

    string Type { get; }

    string Theme { get; }

    /// <summary>Whether the news window opens at every start of the game until the player has read this news.</summary>
    bool Urgent { get; }

    DateTime StartTime { get; }

    DateTime EndTime { get; }
}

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
