/*
 * Names the changes in the app's lifecycle; LogController sends the member's name as text, so
 * renaming a member changes the record.
 */
namespace Tessary.Client.Core.Frame.ServerLog;

public enum AppLifecycleState
{
    to_background,
    to_foreground,
    exit,
    terminate,
    start,
}
