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

    /// <summary>Opens by itself until it has been read.</summary>
    bool Urgent { get; }

    DateTime StartTime { get; }

    DateTime EndTime { get; }
}
