/*
 * Keeps the groups of notifications that the player can hide together, and picks the usable ones
 * on reading. SetNotificationFilterGroups replaces the stored list. GetNotificationFilterGroups
 * tests the requirements anew on each call, so a later unlock takes effect without loading the
 * groups again.
 */
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Social.Notifications;

public interface INotificationFilterDataProvider
{
    /// <summary>
    /// The groups that the player can use: those without requirements, and those with at least one requirement unlocked.
    /// </summary>
    List<NotificationFilterGroup> GetNotificationFilterGroups();
}

public interface INotificationFilterSetter
{
    void SetNotificationFilterGroups(IEnumerable<NotificationFilterGroup> newGroups);
}

public sealed class NotificationFilterModel(ICityResearchDataProvider research, IFeatureModelDataProvider features)
    : InvalidatableModel, INotificationFilterDataProvider, INotificationFilterSetter
{
    private readonly List<NotificationFilterGroup> groups = [];

    public void SetNotificationFilterGroups(IEnumerable<NotificationFilterGroup> newGroups)
    {
        groups.Clear();
        groups.AddRange(newGroups);
    }

    /// <summary>
    /// Exists is false for an empty list, so only the Count test lets a group without requirements
    /// through.
    /// </summary>
    public List<NotificationFilterGroup> GetNotificationFilterGroups() =>
        groups.FindAll(group => group.Requirements.Count == 0 || group.Requirements.Exists(IsMet));

    public override void Invalidate() => groups.Clear();

    /// <summary>
    /// An id is first looked up in research, then as a feature. One that names no feature counts as
    /// not met.
    /// </summary>
    private bool IsMet(string requirement) => research.IsIdUnlocked(requirement)
        || (FeatureId.GetFeatureIdById(requirement) is { } feature && features.IsFeatureUnlocked(feature));
}
