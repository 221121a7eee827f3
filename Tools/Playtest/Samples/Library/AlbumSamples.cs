/*
 * Playtest samples for the album's tabs and its movie screen. AlbumTabSample opens the album, taps
 * a tab by its index and, if asked, the first panel in it; the sealed samples only supply those
 * two values.
 */
using Pelso.Scene.Album.AlbumList;
using Pelso.Scene.Album.AlbumMovie;

namespace Pelso.Playtest.Samples;

abstract class AlbumTabSample(int tab, bool opensFirst = false) : SceneSample<AlbumListScene>(AlbumListScene.ToNextScene)
{
    public override async Task Pose(Walk walk)
    {
        await walk.Wait(1);
        await walk.Tap($"tabs.{tab}");
        await walk.Wait(.5);
        // The list pattern fails on an empty tab, so nothing is tapped there and the picture shows
        // the bare list instead of throwing.
        if (opensFirst && Walk.All<AlbumPanel>() is [var first, ..]) await walk.Tap(first.Object);
        await walk.Wait(2);
    }
}

sealed class AlbumStoriesSample() : AlbumTabSample(0);
sealed class AlbumEventsSample() : AlbumTabSample(1);
sealed class AlbumFilmsSample() : AlbumTabSample(2);
sealed class AlbumFilmSample() : AlbumTabSample(2, true);
sealed class AlbumCardsSample() : AlbumTabSample(3);
sealed class AlbumCardSample() : AlbumTabSample(3, true);
sealed class AlbumCinemaSample() : SceneSample<AlbumMovieScene>(AlbumMovieScene.ToNextScene)
{
    public override bool IsPiece => true;
}
