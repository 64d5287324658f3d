/*
 * Turns the static data rows of the notification filter into groups and hands them to the filter
 * model, where they replace the former groups.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class NotificationFilterStaticDataController(INotificationFilterSetter filters)
    : StaticDataController<NotificationFilterGroupVO>(StaticDataConfiguration.NOTIFICATION_FILTER)
{
    protected override void SetConfigModelInternal(List<NotificationFilterGroupVO> rows) =>
        filters.SetNotificationFilterGroups(rows.Select(row => new NotificationFilterGroup(row)));
}
