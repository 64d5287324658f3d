namespace Tessary.Client.Core.Frame.Rating;

public interface IRatingModelSetter
{
    void SetHasRated(bool hasRated);

    /// <summary>Keeps the prompt away for that many days.</summary>
    void SetReminder(int days);
}
