/*
 * Reports a missing quest giver by its id and image type.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class QuestGiverNotFound(string questGiverId, string imageType)
    : CustomEvent("QuestGiverNotFound", ("questGiverId", questGiverId), ("imageType", imageType));
