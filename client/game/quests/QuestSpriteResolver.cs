/*
 * Finds the pictures for quests: portraits and bodies of quest givers, icons of conditions and
 * icons of quest types. All quest giver methods end in GetQuestGiver, which joins id and suffix to
 * an asset name, asks Load for it and falls back to the default quest giver. Condition icons fall
 * back from an icon of their own to that of a resource. Results can be null, so callers must cope
 * with a missing picture.
 */
using System.Text.RegularExpressions;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Quests;

public interface IQuestSpriteResolver
{
    Sprite? GetQuestGiverPortrait(IQuest quest);

    /// <summary>Returns the portrait of the quest giver, or of the default quest giver if the id is unknown.</summary>
    Sprite? GetQuestGiverPortrait(string? questGiverId);

    Sprite? GetQuestGiverBody(IQuest quest);

    /// <summary>Returns a full-length picture of the quest giver.</summary>
    Sprite? GetQuestGiverBody(string? questGiverId);

    Sprite? GetGeneralQuestGiverBody();

    Sprite? GetTraderQuestGiverBody();

    Sprite? GetBuilderQuestGiverBody();

    Sprite? GetMentorBody();

    string GetDefaultQuestGiverId();

    /// <summary>
    /// Prefers an icon made for the condition and otherwise takes the icon of the resource that its
    /// icon type names.
    /// </summary>
    Sprite? GetQuestProgressIcon(IQuestProgress condition);

    /// <summary>
    /// Returns the icon of the quest's type. For an event's repeating quest, returns the icon of the first reward instead.
    /// </summary>
    Sprite? GetQuestContextIcon(IQuest quest);

    /// <summary>For example, returns marble for both "good_marble_big" and "marble".</summary>
    ResourceType ConvertIconTypeToResourceType(string? iconType);
}

public sealed partial class QuestSpriteResolver(
    IOwnPlayerModelDataProvider player,
    IAllAssetsProvider assets,
    IBaseSpriteResolver sprites,
    ISeasonalEventsModelDataProvider seasonalEvents,
    IResourceSpriteResolver resources,
    IRewardSpriteResolver rewards,
    ICurrencyEventDataProvider currencyEvents) : IQuestSpriteResolver
{
    /// <summary>
    /// The suffix completes the asset name: "humans_general" becomes "humans_general_body", which
    /// Load seeks in the bundle and then as "questgivers/humans_general_body".
    /// </summary>
    private const string QUESTGIVER_BODY_SUFFIX = "_body", QUESTGIVER_PORTRAIT_SUFFIX = "_portrait";
    private const string QUEST_SUCCESS_CONDITION_ICON_PATH = "ui/quests/sc_icons/";
    private const string QUEST_TYPES_PATH = "ui/quests/types/", QUEST_TYPES_PREFIX = "ui_icon_quest_";
    private const string QUEST_GIVERS_BUNDLE_NAME = "questgivers";

    private string People => player.Race == Race.Elves ? "elves" : "humans";

    public Sprite? GetQuestGiverPortrait(IQuest quest) => GetQuestGiverPortrait(quest.QuestGiverId);

    public Sprite? GetQuestGiverPortrait(string? questGiverId) => GetQuestGiver(questGiverId, QUESTGIVER_PORTRAIT_SUFFIX);

    public Sprite? GetQuestGiverBody(IQuest quest) => GetQuestGiverBody(quest.QuestGiverId);

    public Sprite? GetQuestGiverBody(string? questGiverId) => GetQuestGiver(questGiverId, QUESTGIVER_BODY_SUFFIX);

    public Sprite? GetGeneralQuestGiverBody() => GetQuestGiverBody(People + "_general");

    public Sprite? GetTraderQuestGiverBody() => GetQuestGiverBody(People + "_trader");

    public Sprite? GetBuilderQuestGiverBody() => GetQuestGiverBody(People + "_worker");

    public Sprite? GetMentorBody() => GetQuestGiverBody(People + "_mentor");

    public string GetDefaultQuestGiverId() => player.Race == Race.Humans ? "humans_worker" : "elves_worker";

    public Sprite? GetQuestProgressIcon(IQuestProgress condition)
    {
        if (sprites.GetOptionalSprite(QUEST_SUCCESS_CONDITION_ICON_PATH + condition.IconType) is { } own)
            return own;
        var type = ConvertIconTypeToResourceType(condition.IconType);
        var icon = resources.GetSpriteForResource(type);
        // The resource resolver signals a missing icon through the name of its fallback sprite,
        // not through null. The failure is recorded, and the fallback sprite is still returned.
        if (icon?.Name == SpriteProviderConstants.FALLBACK_SPRITE_PATH)
        {
            ErrorTracking.RecordException(
                "UnableToResolveQuestionConditionIconType",
                $"Unable to resolve quest condition icon type '{condition.IconType}' as ResourceType '{type}' "
                + $"for condition {condition.Id}");
        }

        return icon;
    }

    /// <summary>
    /// The list pattern requires at least one reward. An event's repeating quest without rewards
    /// therefore gets its type icon, like other quests; type "story" leads to
    /// "ui/quests/types/ui_icon_quest_story".
    /// </summary>
    public Sprite? GetQuestContextIcon(IQuest quest) =>
        quest.Type == "repeating" && seasonalEvents.IsSeasonalEventQuest(quest) && quest.GetRewards() is [var first, ..]
            ? rewards.GetSpriteForReward(first)
            : sprites.GetOptionalSprite(QUEST_TYPES_PATH + QUEST_TYPES_PREFIX + quest.Type);

    /// <summary>
    /// Null is matched as an empty text, which the pattern rejects. A name for which the lookup
    /// returns null gives UNKNOWN, so callers need no null check.
    /// </summary>
    public ResourceType ConvertIconTypeToResourceType(string? iconType) =>
        ResourceType.GetResourceTypeForString(ResourceTypeFilter().Match(iconType ?? "").Groups["resource"].Value)
            ?? ResourceType.UNKNOWN;

    /// <summary>
    /// The middle group is lazy so that the optional ending can match: a greedy group would take
    /// "marble_big" whole. It needs at least one character, so "good_" alone is not stripped and
    /// stays "good_".
    /// </summary>
    [GeneratedRegex("^(?:good_)?(?<resource>.+?)(?:_big)?$")]
    private static partial Regex ResourceTypeFilter();

    /// <summary>
    /// A missing id and an id without a picture are reported in different ways, the first as an
    /// exception and the second as a tracking event, but both lead to the default quest giver.
    /// </summary>
    private Sprite? GetQuestGiver(string? id, string suffix)
    {
        if (string.IsNullOrEmpty(id))
        {
            ErrorTracking.RecordException("QuestGiverIdNull", "The QuestGiverId is null for suffix " + suffix);
            id = GetDefaultQuestGiverId();
        }

        if (Load(id + suffix) is { } sprite)
            return sprite;
        EventTracking.LogCustomEvent(new QuestGiverNotFound(id, suffix));
        // If the default quest giver has no picture with this suffix either, the result is null.
        return Load(GetDefaultQuestGiverId() + suffix);
    }

    // Takes the downloaded picture if there is one, otherwise the program's own.
    private Sprite? Load(string asset) =>
        assets.GetSpriteIfAvailable(asset, QUEST_GIVERS_BUNDLE_NAME, currencyEvents.GetNewOrActiveEvent()?.SubType ?? "")
        ?? sprites.GetOptionalSprite($"{QUEST_GIVERS_BUNDLE_NAME}/{asset}");
}
