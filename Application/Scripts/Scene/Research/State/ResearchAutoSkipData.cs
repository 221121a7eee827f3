/*
 * Holds the player's settings for auto mode and skip mode during a run, and keeps them in local
 * storage. Both halves read their stored values once, when the object is built, and fall back to
 * defaults where a value is not stored. In auto mode the two colour switches are worked out from
 * the deck each time and are not saved; only the chance and the manual choice are. Auto settings
 * reach LocalSaveManager in Save, while the skip setters write their value at once and leave Save
 * to finish with LocalSaveManager.Save.
 */
namespace Pelso.Scene.Research;

/// <summary>How auto mode picks its commands, and which episodes skip mode passes over.</summary>
public sealed class ResearchAutoSkipData(CardModel mainCard, ResearchSupportCardModelCollection supports)
{
    public SettingAuto Auto { get; } = new(mainCard, supports);
    public SettingSkip Skip { get; } = new();

    public sealed class SettingAuto
    {
        /// <summary>It trains the colour of the main card that more supports share; both, where they are even.</summary>
        public SettingAuto(CardModel mainCard, ResearchSupportCardModelCollection supports)
        {
            (AttributeType1, AttributeType2) = (mainCard.AttributeType1, mainCard.AttributeType2);
            // Each support adds two entries, so one with the same colour twice counts twice for
            // it.
            var colors = supports.SelectMany(static support => new[] { support.CardModel.AttributeType1, support.CardModel.AttributeType2 }).ToList();
            // The second count leaves out the first colour, so a main card with one colour in both
            // places gives 0 here instead of counting the same entries again. With 3 entries for
            // the first colour and 1 for the second, only the first is switched on; with 2 and 2,
            // both are.
            var (first, second) = (colors.Count(color => color == AttributeType1), colors.Count(color => color == AttributeType2 && color != AttributeType1));
            DefaultValue = new(first >= second, second >= first);
            // This must come before the two reads below, because it also sets Probability and
            // IsChoiceManual and would overwrite what was stored.
            SetDefaultValue();
            Probability = LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchSettingAutoProbability, DefaultValue.Probability);
            IsChoiceManual = LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchSettingAutoAdvChoice, 0) == 1;
        }

        public CAttributeType AttributeType1 { get; }
        public CAttributeType AttributeType2 { get; }
        public bool IsOnAttribute1 { get; set; }
        public bool IsOnAttribute2 { get; set; }

        /// <summary>Below this chance it rests.</summary>
        public int Probability { get; set; }
        public bool IsChoiceManual { get; set; }
        public Default DefaultValue { get; }

        /// <summary>
        /// The record is taken apart by position, so the order here must match the order of the
        /// parameters of Default.
        /// </summary>
        public void SetDefaultValue() => (IsOnAttribute1, IsOnAttribute2, Probability, IsChoiceManual) = DefaultValue;

        public void Save()
        {
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingAutoProbability, Probability);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingAutoAdvChoice, IsChoiceManual ? 1 : 0);
            LocalSaveManager.Save();
        }

        public sealed record Default(bool IsOnAttribute1, bool IsOnAttribute2, int Probability = 70, bool IsChoiceManual = false);
    }

    public sealed class SettingSkip
    {
        /// <summary>
        /// The four flags together give 1 + 2 + 4 + 8 = 15, which is the number used when nothing
        /// is stored.
        /// </summary>
        const EpType AllEpisodes = EpType.Research | EpType.Character | EpType.Support | EpType.Area;

        EpType _episodes = (EpType)LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchSettingSkipEp, (int)AllEpisodes);
        ReadType _readings = (ReadType)LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchSettingSkipReadType, (int)ReadType.Already);

        public enum ChoiceType { None, Emotion, Chaoskill }
        /// <summary>
        /// The numbers are stored as they are, so changing one would change the meaning of settings
        /// already saved. New kinds need the next free power of two.
        /// </summary>
        [Flags] public enum EpType { Research = 1, Character = 2, Support = 4, Area = 8 }
        [Flags] public enum ReadType { Already = 1, Unread = 2 }

        public bool IsEpTypeResearch => _episodes.HasFlag(EpType.Research);
        public bool IsEpTypeCharacter => _episodes.HasFlag(EpType.Character);
        public bool IsEpTypeSupport => _episodes.HasFlag(EpType.Support);
        public bool IsEpTypeArea => _episodes.HasFlag(EpType.Area);
        public bool IsReadTypeAlready => _readings.HasFlag(ReadType.Already);
        public bool IsReadTypeUnread => _readings.HasFlag(ReadType.Unread);

        public ChoiceType SkipChoiceType { get; private set; } =
            (ChoiceType)LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchSettingSkipChoiceType, (int)ChoiceType.Emotion);

        public Default DefaultValue { get; } = new();

        public void SetEpTypeData(bool research, bool character, bool support, bool area)
        {
            // The old flags are replaced as a whole, so the caller has to pass all four. Research
            // and area alone give 1 | 8 = 9; with none chosen the value is 0 and no episode flag
            // is set.
            _episodes = (research ? EpType.Research : 0) | (character ? EpType.Character : 0) | (support ? EpType.Support : 0) | (area ? EpType.Area : 0);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipEp, (int)_episodes);
        }

        public void SetReadTypeData(bool already, bool unread)
        {
            _readings = (already ? ReadType.Already : 0) | (unread ? ReadType.Unread : 0);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipReadType, (int)_readings);
        }

        /// <summary>
        /// The assignment inside the cast updates the property and gives the number to store in one
        /// step, so the two cannot differ.
        /// </summary>
        public void SetSkipChoiceTypeData(ChoiceType choice) =>
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipChoiceType, (int)(SkipChoiceType = choice));

        public void Save() => LocalSaveManager.Save();

        public sealed record Default(bool IsEpTypeResearch = true, bool IsEpTypeCharacter = true, bool IsEpTypeSupport = true, bool IsEpTypeArea = true,
            bool IsEpTypeHoliday = true, bool IsReadTypeAlready = true, bool IsReadTypeUnread = false, ChoiceType SkipChoiceType = ChoiceType.Emotion);
    }
}
