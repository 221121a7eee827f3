/*
 * Plays movies one at a time on the projector of its enclosing controller, either from an asset
 * loaded ahead or straight from a file. LoadAsset followed by PlayOnMemory splits the loading from
 * the showing, while Play does both; either way Start prepares a texture, hands the projector a
 * loading function and leaves WatchEnd running until the movie is over. One token source governs
 * how long the templates stay, and each new load cancels the one before. SetMaterial has to come
 * before the first showing, since Start takes the texture's measures from it.
 */
using System.Collections.Frozen;
using OskorExtensions;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Drawing;
using Pelso.Engine.Movies;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

public sealed partial class MovieManagerController
{
    sealed class MoviePlayer : IMoviePlayer
    {
        const string OpeningName = "Movie01_0001.usm";

        readonly MovieProjector _criManaMovieController;
        readonly OskorCriMovieRenderer _oskorCriMovieRenderer;
        readonly OskorImage _bgImage;
        RenderTexture _movieMaterialBase = null!;
        RenderTexture? _movieMaterial;
        /// <summary>
        /// Factor on the player's own volume. Start reads it once and WatchEnd puts it back to 1,
        /// so it has to be set before each showing that needs it.
        /// </summary>
        float _volume = 1;
        CancellationTokenSource? _tokenSource;
        /// <summary>
        /// Set only when the asset and its templates have both arrived. It outlives a showing, so
        /// the same movie can be played again without another LoadAsset.
        /// </summary>
        TextAsset? _onMemoryMovieAsset;
        Dictionary<string, Template>? _templates;

        public MoviePlayer(MovieManagerController movieManager, OskorCriMovieRenderer renderer, OskorImage bgImage)
        {
            _criManaMovieController = movieManager._criManaMovieController;
            _oskorCriMovieRenderer = renderer;
            _bgImage = bgImage;
            Show(false);
        }

        public bool IsEnd => _criManaMovieController.Status is MovieStatus.Stop or MovieStatus.PlayEnd;
        public bool IsStorageLoad { get; private set; }

        public void SetStorageLoad() => IsStorageLoad = true;
        public void SetMaterial(RenderTexture material) => _movieMaterialBase = material;
        public void SetVolume(float volume) => _volume = volume;
        public void SetCast(IReadOnlyDictionary<string, Sprite> cast) => _criManaMovieController.Cast = cast;

        public async Task LoadAsset(string path)
        {
            var token = RenewToken();
            FitScreen(path);
            // Cleared before the first wait, so that PlayOnMemory finds no movie while this one
            // loads, rather than the previous one.
            _onMemoryMovieAsset = null;
            var asset = await ResourceManager.Load<TextAsset>($"{PelsoPathGetter.CriBasePath}{path}.bytes", token, token);
            if (asset == null) return;
            _templates = await MovieTemplates.Load(asset.Bytes, token);
            _onMemoryMovieAsset = asset;
        }

        public void PlayOnMemory()
        {
            // Callers wait for the end, and without a movie it has come already.
            if (_onMemoryMovieAsset is not { } asset)
            {
                Log.Warning("there is no such movie");
                return;
            }
            // The end of a showing has let go of them.
            var token = _templates == null ? RenewToken() : default;
            // The token matters only when the templates are gone, as after a finished showing;
            // they are then loaded again from the bytes still in memory. Otherwise ??= keeps the
            // present ones and the default token is not used.
            Start(async () =>
            {
                var templates = _templates ??= await MovieTemplates.Load(asset.Bytes, token);
                return await Work.Run(() => new MovieFile(asset.Name, asset.Bytes, templates));
            });
        }

        public void Play(string path)
        {
            var token = RenewToken();
            FitScreen(path);
            Start(async () =>
            {
                // IsStorageLoad is read when the load runs, not when Play is called. The whole
                // file is taken into memory because both the template search and MovieFile need
                // its bytes.
                var data = await Work.Run(() => File.ReadAllBytes(IsStorageLoad ? SoundManager.GetStoragePath(path) : path));
                var templates = await MovieTemplates.Load(data, token);
                return await Work.Run(() => new MovieFile(path, data, templates));
            });
        }

        public void PauseToggle() => _criManaMovieController.Pause(!_criManaMovieController.IsPaused);

        public void Stop()
        {
            // Only the picture goes at once; switching off the projector and releasing the
            // templates is left to WatchEnd, which goes on when IsEnd holds.
            _criManaMovieController.Stop();
            Show(false);
        }

        public void HandleFree()
        {
            _onMemoryMovieAsset = null;
            _movieMaterial?.Dispose();
        }

        /// <summary>
        /// Cancelling comes first, since a disposed source can no longer be cancelled.
        /// </summary>
        CancellationToken RenewToken()
        {
            _tokenSource?.Cancel();
            _tokenSource?.Dispose();
            _tokenSource = new CancellationTokenSource();
            return _tokenSource.Token;
        }

        /// <summary>The background has a canvas of its own, which sleeps between movies.</summary>
        void Show(bool isShown)
        {
            _oskorCriMovieRenderer.Enabled = isShown;
            _bgImage.Object.SetActive(isShown);
            if (isShown) _bgImage.Canvas?.Object.SetActive(true);
        }

        /// <summary>
        /// A folder before the name makes no difference: "x/Movie01_0001.usm" still fills the
        /// screen.
        /// </summary>
        void FitScreen(string path) => _oskorCriMovieRenderer.SetDisplayMode(path.Contains(OpeningName)
            ? OskorCriMovieRenderer.DisplayMode.AutoFullScreen
            : OskorCriMovieRenderer.DisplayMode.AutoWholeMovie);

        void Start(Func<Task<MovieFile>> load)
        {
            // Each showing gets a texture of its own, shared by the projector and the renderer;
            // the base only lends its size and density.
            _movieMaterial?.Dispose();
            _movieMaterial = new RenderTexture(_movieMaterialBase.Width, _movieMaterialBase.Height) { Density = _movieMaterialBase.Density };
            _criManaMovieController.Texture = _movieMaterial;
            _oskorCriMovieRenderer.movieMaterial = _movieMaterial;
            _criManaMovieController.Object.SetActive(true);
            var option = OptionSettingManager.OptionSettingData;
            // A BgmVolume of 5 with a factor of 1 gives 0.5, and a muted player gets 0. Dividing
            // by the integer 10 would turn each volume below 10 into 0.
            _criManaMovieController.Volume = option.BgmUnMute == 1 ? option.BgmVolume / 10f * _volume : 0;
            _criManaMovieController.SetMovie(load);
            Show(true);
            _criManaMovieController.Play();
            WatchEnd().Forget("movie");
        }

        async Task WatchEnd()
        {
            // A next movie may be loading already when this one ends.
            var source = _tokenSource;
            SleepManager.DisableSleep();
            try
            {
                await Frames.Until(() => IsEnd, _criManaMovieController.Object.Token);
            }
            finally
            {
                // Runs also when the wait is cancelled or fails, so the device does not stay awake
                // after the movie.
                SleepManager.EnableSleep();
            }
            Show(false);
            _criManaMovieController.Object.SetActive(false);
            _volume = 1;
            _criManaMovieController.Cast = FrozenDictionary<string, Sprite>.Empty;
            // If LoadAsset was called during the showing, _tokenSource is already a newer one, and
            // its templates must stay for the next movie. Otherwise both fields become null, which
            // tells PlayOnMemory to load the templates again.
            if (source == null || source != _tokenSource) return;
            (_tokenSource, _templates) = (null, null);
            source.Cancel();
            source.Dispose();
        }
    }
}
