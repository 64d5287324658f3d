/*
 * Joins error and event tracking, so that one implementation can receive both.
 */
namespace Tessary.Client.Core.Frame.Tracking;

public interface ILogTracker : IErrorTracker, IEventTracker;
