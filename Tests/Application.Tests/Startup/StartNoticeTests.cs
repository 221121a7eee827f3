/*
 * Shows StartNotice for several causes of a failed start and reads the labels on an offscreen
 * host. Each notice has to name the file and give a reason in Japanese, without the system's own
 * message.
 */
using Microsoft.Data.Sqlite;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;

namespace Pelso.Application.Tests.Startup;

public sealed class StartNoticeTests
{
    [Fact]
    public void A_start_that_fails_is_explained_in_the_language_of_the_game()
    {
        const string File = "/home/nagisa/.local/share/Pelso/server/server.sqlite", System = "said by the system";
        (Exception Cause, string Word)[] failures =
        [
            (new SqliteException(System, 26), "壊れています"), (new SqliteException(System, 8), "権限"), (new IOException(System), "権限"),
            (new FileNotFoundException(System), "足りません"),
        ];
        PelsoFileSystemUtility.UseContentFolder(Path.Combine(PlayedGame.Content, "builtin"));
        using var host = new OffscreenHost();
        host.Play(async _ =>
        {
            await GameContent.Prepare();
            foreach (var (cause, word) in failures)
            {
                StartNotice.Show(Assert.Throws<StartFailure>(() => StartFailure.Guard<object>(File, () => throw cause)));
                // The labels are read a frame after Show.
                await Frames.Next();
                var words = string.Concat(Walk.All<Text>().Select(static label => label.Value));
                Assert.Contains(File, words);
                Assert.Contains(word, words);
                Assert.DoesNotContain(System, words);
            }
        });
    }
}
